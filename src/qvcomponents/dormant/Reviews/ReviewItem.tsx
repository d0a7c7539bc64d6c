/*
 * Draws one customer review from top to bottom: rating and title, author, buyer badge, text,
 * recommendation, helpful count, syndication source and vote buttons. `ReviewItem` passes its
 * whole props on to `Recommendation` and `Syndication`, which decide for themselves whether to
 * draw anything. Most other rows depend on their own piece of data, so a sparse review simply
 * comes out shorter. It keeps no state; expanding the text is left to `MoreText`.
 */
import { Image, Text, View } from 'react-native';
import { Button } from '@/qvcomponents/Button/Button';
import { MoreText } from '@/qvcomponents/dormant/MoreText';
import { ReviewIndicator } from '@/qvcomponents/ReviewIndicator/ReviewIndicator';
import { tr, trKeys } from '@/qvcomponents/translations';
import { ReviewItemStyles as styles } from './ReviewItemStyles';
import { SyndicationIndicator } from './SyndicationIndicator';
import { RecommendationDisplayTypes, type ReviewItemProps } from './types';

/**
 * Only a default, as `moreTextProps` is spread later and may carry its own `numberOfCharacters`.
 */
const PREVIEW_CHARACTERS = 325;

const texts = trKeys.keldane.reviews;

/**
 * With neither a name nor a creation date the result is '', and `ReviewItem` then leaves the
 * author row out. The date follows the device's locale and time zone.
 */
function byline({ user, created }: ReviewItemProps): string {
  const author = user?.name ? `By ${user.name}` : '';
  return created ? `${author} on ${new Date(created).toLocaleDateString()}` : author;
}

function Recommendation({ isRecommended, recommendedImage, ...props }: ReviewItemProps) {
  const { Always, PositiveOnly, NegativeOnly } = RecommendationDisplayTypes;
  const { showRecommendations = Always } = props;
  // A review that gives no opinion is not the same as a negative one: only true or false gets a
  // row.
  if (typeof isRecommended !== 'boolean') return null;
  // A recommended review passes with `Always` or `PositiveOnly`, one that isn't with `Always` or
  // `NegativeOnly`.
  if (![Always, isRecommended ? PositiveOnly : NegativeOnly].includes(showRecommendations)) return null;

  return (
    <View style={[styles.row, styles.inline, props.rowStyle, props.recommendedRowStyle]}>
      {recommendedImage ? (
        <View style={props.recommendedImageBoxStyle}>
          <Image source={recommendedImage} style={props.recommendedImageStyle} />
        </View>
      ) : null}
      <Text style={[styles.recommended, props.recommendedStyle]}>
        {tr.string(isRecommended ? texts.recommended : texts.notRecommended)}
      </Text>
    </View>
  );
}

function Syndication({ syndicationSource: source, renderSyndicatedIndicator, ...props }: ReviewItemProps) {
  // The list must ask for the mark, the review must be syndicated and its source must have a logo.
  // The custom renderer is subject to the same test, so it isn't called for a source without a
  // logo.
  if (!props.indicateSyndicated || !props.isSyndicated || !source?.LogoImageUrl) return null;
  if (renderSyndicatedIndicator) return renderSyndicatedIndicator(source);
  return <SyndicationIndicator syndicationSource={source} rowStyle={props.rowStyle} />;
}

export function ReviewItem(props: ReviewItemProps) {
  const { title, text, verifiedImage, onHelpful, onNotHelpful } = props;
  const row = [styles.row, styles.inline, props.rowStyle];
  const author = byline(props);
  // Zero is treated like a missing count, so no line says that nobody found the review helpful.
  const helpfulCount = props.feedback?.positive;
  // Shared by both vote buttons, which appear only if both handlers are given. Each handler
  // receives the full props of this item, so one function can serve a whole list.
  const vote = { light: true, style: [styles.button, props.buttonStyle] };

  return (
    <View style={[styles.container, props.style]}>
      <View style={row}>
        <ReviewIndicator value={props.rating} style={styles.indicator} {...props.reviewIndicatorProps} />
        {title ? <Text style={[styles.title, props.titleStyle]}>{title}</Text> : null}
      </View>
      {author ? (
        <View style={row}>
          <Text style={[styles.user, props.userStyle]}>{author}</Text>
        </View>
      ) : null}
      {props.user?.isVerifiedBuyer && (
        <View style={[row, props.verifiedRowStyle]}>
          {verifiedImage ? <Image source={verifiedImage} style={props.verifiedImageStyle} /> : null}
          <Text style={[styles.verified, props.verifiedStyle]}>{tr.string(texts.verified)}</Text>
        </View>
      )}
      {text ? (
        // Around it, as a text too short to be cut has no container of its own.
        <View style={styles.row}>
          <MoreText
            text={text}
            numberOfCharacters={PREVIEW_CHARACTERS}
            textMoreLessStyle={props.moreTextStyle}
            {...props.moreTextProps}
          />
        </View>
      ) : null}
      <Recommendation {...props} />
      {helpfulCount ? (
        <View style={row}>
          <Text style={[styles.helpful, props.helpfulStyle]}>
            {tr.string(texts.helpfulCount, { count: helpfulCount })}
          </Text>
        </View>
      ) : null}
      <Syndication {...props} />
      {onHelpful && onNotHelpful && (
        <View style={row}>
          <Button {...vote} title={tr.string(texts.helpful)} onPress={() => onHelpful(props)} />
          <Button {...vote} title={tr.string(texts.notHelpful)} onPress={() => onNotHelpful(props)} />
        </View>
      )}
    </View>
  );
}
