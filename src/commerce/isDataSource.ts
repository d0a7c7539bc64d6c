import { DataSource } from './client/DataSource';

/** Whether the value is the Commerce Cloud client, which alone can carry a purchase. */
export function isDataSource(value: unknown): value is DataSource {
  return value instanceof DataSource;
}
