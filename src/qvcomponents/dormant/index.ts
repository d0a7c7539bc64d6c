// The kit's public surface. Screens import from the file that defines a name, which keeps their bundles small.
export { Modal } from 'react-native';
export { Accordion } from '@/qvcomponents/Accordion/Accordion';
export { Alert } from '@/qvcomponents/Alert';
export { Button } from '@/qvcomponents/Button/Button';
export { ButtonStyles } from '@/qvcomponents/Button/ButtonStyles';
export { Loading } from '@/qvcomponents/Button/Loading';
export { CategoryLine, CategoryLineStyles } from '@/qvcomponents/Category/CategoryLine';
export { ModalHalfScreen } from '@/qvcomponents/ModalHalfScreen';
export { MultiCarousel } from '@/qvcomponents/MultiCarousel/MultiCarousel';
export { PageIndicator } from '@/qvcomponents/MultiCarousel/PageIndicator';
export { Price } from '@/qvcomponents/Price';
export {
  ProductItemButton,
  ProductItemSwatches,
} from '@/qvcomponents/ProductItem/controlParts';
export { ProductItem, ProductItemStyles } from '@/qvcomponents/ProductItem/ProductItem';
export { ProductItemImage } from '@/qvcomponents/ProductItem/ProductItemImage';
export {
  ProductItemBrand,
  ProductItemPrice,
  ProductItemPromos,
  ProductItemReviews,
  ProductItemTitle,
  ProductItemVariant,
} from '@/qvcomponents/ProductItem/textParts';
export { ReviewIndicator } from '@/qvcomponents/ReviewIndicator/ReviewIndicator';
export { ReviewIndicatorStyles } from '@/qvcomponents/ReviewIndicator/ReviewIndicatorStyles';
export { SearchBar } from '@/qvcomponents/Search/SearchBar';
export { SearchBarStyles } from '@/qvcomponents/Search/SearchBarStyles';
export { SearchScreenStyles } from '@/qvcomponents/Search/SearchScreenStyles';
export { StepperStyles } from '@/qvcomponents/Stepper/StepperStyles';
export { Swatch } from '@/qvcomponents/Swatches/Swatch';
export { Swatches } from '@/qvcomponents/Swatches/Swatches';
export { SwatchesStyles } from '@/qvcomponents/Swatches/SwatchesStyles';
export { Total } from '@/qvcomponents/Totals/Total';
export { Totals } from '@/qvcomponents/Totals/Totals';
export { darken } from '@/qvcomponents/theme/shades';
export { border, color, grays, padding, palette, types, weights } from '@/qvcomponents/theme/theme';
export { TouchableHighlightLink } from '@/qvcomponents/touchableLinks';
export { tr, trKeys } from '@/qvcomponents/translations';
export { ActionBar } from './ActionBar';
export { AddToCart } from './AddToCart';
export { animatedScrollTo } from './animatedScrollTo';
export { Breadcrumbs } from './Breadcrumbs';
export { stylesTextColor } from './Button/stylesTextColor';
export { TouchableDelay } from './Button/TouchableDelay';
export { CartCount } from './Cart/CartCount';
export { CartItem } from './Cart/CartItem';
export { CartItemDetails } from './Cart/CartItemDetails';
export { CartItemGhost } from './Cart/CartItemGhost';
export { VariantCartItem } from './Cart/VariantCartItem';
export { CategoryBox, CategoryBoxStyles } from './Category/CategoryBox';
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
export { MoreText, MoreTextStyles } from './MoreText';
export { NavArrow } from './NavArrow';
export { NestingButtons } from './NestingButtons';
export { ProductItemFavoriteButton } from './ProductItem/ProductItemFavoriteButton';
export { ProductMetadata } from './ProductItem/ProductMetadata';
export { ReviewItem } from './Reviews/ReviewItem';
export { ReviewItemStyles } from './Reviews/ReviewItemStyles';
export { ReviewsList } from './Reviews/ReviewsList';
export { ReviewsSummary, ReviewsSummaryStyles } from './Reviews/ReviewsSummary';
export { RecommendationDisplayTypes } from './Reviews/types';
export { SearchModal } from './Search/SearchModal';
export { SearchScreen } from './Search/SearchScreen';
export { RadioButtonLine } from './Selector/RadioButtonLine';
export { SelectableList } from './Selector/SelectableList';
export { SelectableRow } from './Selector/SelectableRow';
export { Selector } from './Selector/Selector';
export { SelectorList } from './Selector/SelectorList';
export { SelectorStyles } from './Selector/SelectorStyles';
export { ShareButton } from './ShareButton';
export { StatelessStepper } from './Stepper/StatelessStepper';
export { Stepper } from './Stepper/Stepper';
export { Step } from './Steps/Step';
export { StepIndicator } from './Steps/StepIndicator';
export { TabbedContainer } from './TabbedContainer';
export { ToggleButton } from './ToggleButton';
export { TooltipDisplay } from './TooltipDisplay';
export { lighten } from './theme/lighten';
export {
  conditionalStyle,
  extractContainerStyles,
  extractFont,
  extractHostStyles,
  extractSandwichedStyles,
} from './theme/styleHelpers';
export { TouchableOpacityLink, TouchableWithoutFeedbackLink } from './touchableLinks';
export { ApplePay } from './wallet/ApplePay';
export { PayPalCheckoutButton } from './wallet/PayPalCheckoutButton';
export { withDigitalWallet } from './wallet/withDigitalWallet';
export { ZoomCarousel } from './Zoom/ZoomCarousel';
export { ZoomCarouselItem } from './Zoom/ZoomCarouselItem';
export { ZoomImages } from './Zoom/ZoomImages';
