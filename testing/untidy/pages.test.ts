/*
 * Registers a test for each entry of kinds.
 */
import { testPagesOnUntidyDocuments } from './testPagesOnUntidyDocuments';

testPagesOnUntidyDocuments();
