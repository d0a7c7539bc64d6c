// The kit's public surface. Screens import from the file that defines a name, which keeps their bundles small.
export { Modal } from 'react-native';
export { Accordion } from './Accordion/Accordion';
export { ActionBar } from './ActionBar';
export { AddToCart } from './AddToCart';
export { Alert } from './Alert';
export { Breadcrumbs } from './Breadcrumbs';
export { Button } from './Button/Button';
export { ButtonStyles } from './Button/ButtonStyles';
export { Loading } from './Button/Loading';
export { CategoryBox, CategoryBoxStyles } from './Category/CategoryBox';
export { CategoryLine, CategoryLineStyles } from './Category/CategoryLine';
export { applyDefaults } from './defaults/applyDefaults';
export { chunkGrid } from './Grid/chunkGrid';
export { Grid } from './Grid/Grid';
export { FullWidth, getAbsoluteWidth, makeGridItem } from './Grid/gridItem';
export { useGridChunks } from './Grid/useGridChunks';
export { ModalHalfScreen } from './ModalHalfScreen';
export { MoreText, MoreTextStyles } from './MoreText';
export { MultiCarousel } from './MultiCarousel/MultiCarousel';
export { PageIndicator } from './MultiCarousel/PageIndicator';
export { NavArrow } from './NavArrow';
export { NestingButtons } from './NestingButtons';
export { Price } from './Price';
export {
  ProductItemButton,
  ProductItemFavoriteButton,
  ProductItemSwatches,
} from './ProductItem/controlParts';
export { ProductItem, ProductItemStyles } from './ProductItem/ProductItem';
export { ProductItemImage } from './ProductItem/ProductItemImage';
export { ProductMetadata } from './ProductItem/ProductMetadata';
export {
  ProductItemBrand,
  ProductItemPrice,
  ProductItemPromos,
  ProductItemReviews,
  ProductItemTitle,
  ProductItemVariant,
} from './ProductItem/textParts';
export { ReviewIndicator } from './ReviewIndicator/ReviewIndicator';
export { ReviewIndicatorStyles } from './ReviewIndicator/ReviewIndicatorStyles';
export { SearchBar } from './Search/SearchBar';
export { SearchBarStyles } from './Search/SearchBarStyles';
export { SearchModal } from './Search/SearchModal';
export { SearchScreen } from './Search/SearchScreen';
export { SearchScreenStyles } from './Search/SearchScreenStyles';
export { StatelessStepper } from './Stepper/StatelessStepper';
export { Stepper } from './Stepper/Stepper';
export { StepperStyles } from './Stepper/StepperStyles';
export { Swatch } from './Swatches/Swatch';
export { Swatches } from './Swatches/Swatches';
export { SwatchesStyles } from './Swatches/SwatchesStyles';
export { ToggleButton } from './ToggleButton';
export { TooltipDisplay } from './TooltipDisplay';
export { Total } from './Totals/Total';
export { Totals } from './Totals/Totals';
export { darken, lighten } from './theme/shades';
export {
  conditionalStyle,
  extractContainerStyles,
  extractFont,
  extractHostStyles,
  extractSandwichedStyles,
} from './theme/styleHelpers';
export { border, color, grays, padding, palette, types, weights } from './theme/theme';
export { TouchableHighlightLink, TouchableOpacityLink, TouchableWithoutFeedbackLink } from './touchableLinks';
export { tr, trKeys } from './translations';
export { ApplePay } from './wallet/ApplePay';
export { PayPalCheckoutButton } from './wallet/PayPalCheckoutButton';
export { withDigitalWallet } from './wallet/withDigitalWallet';
