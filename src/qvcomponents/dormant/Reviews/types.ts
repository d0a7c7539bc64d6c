/*
 * Describes a review in three layers: its data, its look, and the options a list hands to its
 * items. `ReviewItemProps` joins them and adds settings of its own, while the vote callbacks take
 * those joined properties, so the owner gets the whole review back.
 */
import type { ReactNode } from 'react';
import type { ImageSourcePropType, ImageStyle, StyleProp, TextStyle, ViewStyle } from 'react-native';
import type { MoreTextProps } from '@/qvcomponents/dormant/MoreText';
import type { ReviewIndicatorProps } from '@/qvcomponents/ReviewIndicator/ReviewIndicator';
import type { SyndicationSource } from './SyndicationIndicator';

/**
 * Decides which answers to the recommendation question are shown. `Never` is 0 and therefore
 * falsy, so a check for a missing rule has to compare with undefined and not test for truth.
 */
export enum RecommendationDisplayTypes {
  Never = 0,
  Always = 1,
  PositiveOnly = 2,
  NegativeOnly = 3,
}

export interface ReviewFields {
  id?: string;
  /** Out of five. */
  rating: number;
  title?: string;
  text?: string;
  user?: { name?: string; isVerifiedBuyer?: boolean };
  /**
   * May be a date object, a date string or a time in milliseconds, so it has to be turned into a
   * date before it is formatted.
   */
  created?: Date | string | number;
  feedback?: { positive?: number };
  /** Absent when the reviewer gave no answer. */
  isRecommended?: boolean | null;
  isSyndicated?: boolean;
  syndicationSource?: SyndicationSource;
}

export interface ReviewLook {
  style?: StyleProp<ViewStyle>;
  rowStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  userStyle?: StyleProp<TextStyle>;
  verifiedRowStyle?: StyleProp<ViewStyle>;
  verifiedStyle?: StyleProp<TextStyle>;
  verifiedImageStyle?: StyleProp<ImageStyle>;
  moreTextStyle?: StyleProp<TextStyle>;
  recommendedRowStyle?: StyleProp<ViewStyle>;
  recommendedStyle?: StyleProp<TextStyle>;
  recommendedImageBoxStyle?: StyleProp<ViewStyle>;
  recommendedImageStyle?: StyleProp<ImageStyle>;
  helpfulStyle?: StyleProp<TextStyle>;
  buttonStyle?: StyleProp<ViewStyle>;
}

/** What a list gives to each of its reviews. */
export interface ReviewOptions {
  /** The vote buttons show only when both have a callback. */
  onHelpful?: (props: ReviewItemProps) => void;
  onNotHelpful?: (props: ReviewItemProps) => void;
  reviewIndicatorProps?: ReviewIndicatorProps;
  moreTextProps?: Partial<MoreTextProps>;
  recommendedImage?: ImageSourcePropType;
  verifiedImage?: ImageSourcePropType;
}

/**
 * The three fields below are not among `ReviewOptions`, so a list can pass them to its reviews
 * only through `reviewItemProps`.
 */
export interface ReviewItemProps extends ReviewFields, ReviewLook, ReviewOptions {
  showRecommendations?: RecommendationDisplayTypes;
  indicateSyndicated?: boolean;
  renderSyndicatedIndicator?: (source: SyndicationSource) => ReactNode;
}
