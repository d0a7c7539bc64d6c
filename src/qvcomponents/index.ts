// The kit's public surface. Screens import from the file that defines a name, which keeps their bundles small.
export { Modal } from 'react-native';
export { Accordion } from './Accordion/Accordion';
export { ActionBar } from './ActionBar';
export { AddToCart } from './AddToCart';
export { Alert } from './Alert';
export { animatedScrollTo } from './animatedScrollTo';
export { Breadcrumbs } from './Breadcrumbs';
export { Button } from './Button/Button';
export { ButtonStyles } from './Button/ButtonStyles';
export { Loading } from './Button/Loading';
export { TouchableDelay } from './Button/TouchableDelay';
export { CartCount } from './Cart/CartCount';
export { CartItem } from './Cart/CartItem';
export { CartItemDetails } from './Cart/CartItemDetails';
export { CartItemGhost } from './Cart/CartItemGhost';
export { VariantCartItem } from './Cart/VariantCartItem';
export { CategoryBox, CategoryBoxStyles } from './Category/CategoryBox';
export { CategoryLine, CategoryLineStyles } from './Category/CategoryLine';
export { CMSBanner } from './CMS/CMSBanner';
export { CMSBannerCarousel } from './CMS/CMSBannerCarousel';
export { CMSBannerStacked } from './CMS/CMSBannerStacked';
export { CMSFeedback } from './CMS/CMSFeedback';
export { Shelf } from './CMS/Shelf';
export { withCMSProvider } from './CMS/withCMSProvider';
export { applyDefaults } from './defaults/applyDefaults';
export { FilterList } from './Filter/FilterList';
export { RefineActionBar } from './Filter/RefineActionBar';
export { AddressForm } from './Form/AddressForm';
export { ChangePassword } from './Form/ChangePassword';
export { EmailForm } from './Form/EmailForm';
export { FormLabelPosition } from './Form/FormField';
export { FormFKStyles, FormStyles } from './Form/FormStyles';
export { emailRegex, fieldTypes } from './Form/fieldTypes';
export { makeFormStylesheet } from './Form/formStylesheet';
export { LoginForm } from './Form/LoginForm';
export { PromoForm } from './Form/PromoForm';
export { RegistrationForm } from './Form/RegistrationForm';
export { SingleLineForm } from './Form/SingleLineForm';
export { UpdateNameOrEmail } from './Form/UpdateNameOrEmail';
export { chunkGrid } from './Grid/chunkGrid';
export { Grid } from './Grid/Grid';
export { FullWidth, getAbsoluteWidth, makeGridItem } from './Grid/gridItem';
export { useGridChunks } from './Grid/useGridChunks';
export { ImageWithOverlay } from './ImageWithOverlay';
export { DistanceUnit, formatAddress, formatDistance, formatHours } from './Location/formatLocation';
export { LocationItem } from './Location/LocationItem';
export { LocationItemStyles } from './Location/LocationItemStyles';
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
export { ReviewItem } from './Reviews/ReviewItem';
export { ReviewItemStyles } from './Reviews/ReviewItemStyles';
export { ReviewsList } from './Reviews/ReviewsList';
export { ReviewsSummary, ReviewsSummaryStyles } from './Reviews/ReviewsSummary';
export { RecommendationDisplayTypes } from './Reviews/types';
export { SearchBar } from './Search/SearchBar';
export { SearchBarStyles } from './Search/SearchBarStyles';
export { SearchModal } from './Search/SearchModal';
export { SearchScreen } from './Search/SearchScreen';
export { SearchScreenStyles } from './Search/SearchScreenStyles';
export { RadioButtonLine } from './Selector/RadioButtonLine';
export { SelectableList } from './Selector/SelectableList';
export { SelectableRow } from './Selector/SelectableRow';
export { Selector } from './Selector/Selector';
export { SelectorList } from './Selector/SelectorList';
export { SelectorStyles } from './Selector/SelectorStyles';
export { ShareButton } from './ShareButton';
export { StatelessStepper } from './Stepper/StatelessStepper';
export { Stepper } from './Stepper/Stepper';
export { StepperStyles } from './Stepper/StepperStyles';
export { Step } from './Steps/Step';
export { StepIndicator } from './Steps/StepIndicator';
export { Swatch } from './Swatches/Swatch';
export { Swatches } from './Swatches/Swatches';
export { SwatchesStyles } from './Swatches/SwatchesStyles';
export { TabbedContainer } from './TabbedContainer';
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
export { ZoomCarousel } from './Zoom/ZoomCarousel';
export { ZoomCarouselItem } from './Zoom/ZoomCarouselItem';
export { ZoomImages } from './Zoom/ZoomImages';
