/** @brand tamsel */

import { testPagesOnUntidyDocuments } from './testPagesOnUntidyDocuments';

// Here the brand's own pages include the feed and calendar.
testPagesOnUntidyDocuments();
