/*
 * Maps base paths to the factories of the services behind them. It builds nothing itself: whoever
 * reads the list calls each factory with a shop and mounts the result. Order matters where paths
 * overlap, above all for the three entries at the root, where a service that answers everything
 * would hide those after it. The shop API's path is repeated in the services test and has to
 * change there as well.
 */
import type { Hono } from 'hono';
import { createAddressLookup } from './addressLookup/createAddressLookup';
import { createCms } from './cms/createCms';
import { createControllers } from './controllers/createControllers';
import { createDesigner } from './designer/createDesigner';
import { createEngagement } from './engagement/createEngagement';
import { createProductService } from './engagement/createProductService';
import { createImageServer } from './images/createImageServer';
import { createProviders } from './providers/createProviders';
import { createRecommendations, createSimilarItems } from './recommendations/recommendationServices';
import { createReviews } from './reviews/createReviews';
import { createSearchProxy } from './search/createSearchProxy';
import { settings } from './settings';
import type { Shop } from './shop/types';
import { createShopApi } from './shopApi/createShopApi';
import { createShopperLogin } from './shopperLogin/createShopperLogin';
import { createSiteFeedback } from './siteFeedback/createSiteFeedback';
import { createStorefrontPages } from './storefrontPages/createStorefrontPages';
import { createOrderPages } from './storefrontPages/orderPages';
import { createStyleQuiz } from './styleQuiz/createStyleQuiz';
import { createSurveys } from './surveys/createSurveys';
import { createUpdateService } from './updates/createUpdateService';

/**
 * A factory gets the shop and nothing else, so one that needs further arguments has to be wrapped
 * before it can be listed. The app it returns defines its routes relative to the base path.
 */
type Service = (shop: Shop) => Hono;

/** Each backend that the sandbox plays, under its base path. The first that answers wins. */
export const services: [basePath: string, service: Service][] = [
  ['/cms', createCms],
  ['/slas', createShopperLogin],
  ['/qmdapi/dw/shop/v20_10', createShopApi],
  [`/on/demandware.store/Sites-${settings.siteId}-Site`, createControllers],
  ['/providers', createProviders],
  ['/proxy/dtc/digital/v1', createSearchProxy],
  ['/einstein', createRecommendations],
  ['/similar', createSimilarItems],
  ['/experian/address', createAddressLookup],
  ['/engagement/engagement-general/v1', createEngagement],
  ['/engagement/products', createProductService],
  ['/reviews', createReviews],
  ['/style-quiz', createStyleQuiz],
  ['/surveys/v5', createSurveys],
  ['/updates', createUpdateService],
  ['/site_feedback', createSiteFeedback],
  ['/images', createImageServer],
  ['/', createOrderPages],
  ['/', createDesigner],
  // Last, because it answers every path.
  ['/', createStorefrontPages],
];
