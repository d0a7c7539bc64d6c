/*
 * Builds a size chart's address, either on the order service by product id or as a static page by
 * chart id.
 */
import { env } from '@/framework/env/env';

interface SizeChart {
  useDynamicSizeChart?: boolean;
  sizeChartCid?: string;
  productId?: string;
}

export function getSizeChartUrl({ useDynamicSizeChart, sizeChartCid, productId }: SizeChart): string {
  const { dataSource, envName, devSiteName, siteName } = env.app;
  if (useDynamicSizeChart)
    return `${dataSource.apiConfig.orderUrl}/en_US/DynamicSizeChart-Show?pid=${productId}`;
  // The chart id names both folder and page, so "tops" ends in "/tops/tops.html".
  return `${envName.includes('dev') ? devSiteName : siteName}/${sizeChartCid}/${sizeChartCid}.html`;
}
