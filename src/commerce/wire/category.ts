export interface CategoryDocument {
  id: string;
  name?: string;
  page_title?: string;
  page_description?: string;
  parent_category_id?: string;
  parent_category_tree?: { id: string; name?: string }[];
  categories?: CategoryDocument[];
  c_enableGridBreak?: boolean;
  c_enableQuickFilterForMobile?: boolean;
  c_gridBreakByAttr?: string;
  c_gridDisplayFormat?: string;
  c_isNotmobileAppCategory?: boolean | string;
  /** JSON text: the storefront URL parameters of the listing to show instead. */
  c_mobileAlternativeURL?: string;
  c_Private?: boolean;
  /** JSON text whose `type` names the refinement offered as quick filters. */
  c_quickFilterTypeForMobile?: string;
  c_showInMenu?: boolean;
}
