import type { Hono } from 'hono';
import type { Shop } from './shop/createShop';

type Service = (shop: Shop) => Hono;

/** Each backend that the sandbox plays, under its base path. The first that answers wins. */
export const services: [basePath: string, service: Service][] = [];
