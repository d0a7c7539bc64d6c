/*
 * Registers the suite on orders amid changes, naming no brand.
 */
import { testOrdersAmidChanges } from './testOrdersAmidChanges';

testOrdersAmidChanges();
