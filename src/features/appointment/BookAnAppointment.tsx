/*
 * Shows a button that opens the appointment page, under an invitation that a caller can hide. The
 * press is handled by useAppointment, which gets no store from here and so falls back on the
 * member's saved one.
 */
import { StyleSheet, View } from 'react-native';
import { CTAButton } from '@/components/CTAButton/CTAButton';
import { CTAButtonTypes } from '@/components/CTAButton/types';
import { getBrandObject } from '@/foundation/brand/getBrandObject';
import { Features } from '@/foundation/features/types';
import { withFeature } from '@/foundation/features/withFeature';
import { keys, string } from '@/foundation/i18n/i18n';
import { BrandText } from '@/foundation/theme/BrandText';
import { textSize } from '@/foundation/theme/textSize';
import { useAppointment } from './useAppointment';

/**
 * These are text keys, not texts: the brand's title is picked and looked up at each render.
 */
const { appointment, qmTitle, tamselTitle } = keys.pdp.moreInfo;

function BookAnAppointmentComponent({ hideTitle }: { hideTitle?: boolean }) {
  const { onAppointmentPress } = useAppointment();

  return (
    <View style={styles.column}>
      {!hideTitle && (
        <BrandText style={styles.invitation}>
          {string(getBrandObject({ vevozadurodu: qmTitle, tamsel: tamselTitle }))}
        </BrandText>
      )}
      <CTAButton
        type={CTAButtonTypes.secondary}
        text={string(appointment)}
        styleText={styles.capitals}
        handleOnPress={onAppointmentPress}
      />
    </View>
  );
}

/**
 * The plain component stays private, so other modules get the one tied to the feature flag.
 */
export const BookAnAppointment = withFeature(BookAnAppointmentComponent, Features.BOOK_AN_APPOINTMENT);

/**
 * Capitals come from the style, so the label keeps the case by which the test finds it.
 */
const styles = StyleSheet.create({
  column: { alignSelf: 'stretch', gap: 20 },
  invitation: { fontSize: textSize.body, lineHeight: 20, textAlign: 'center' },
  capitals: { textTransform: 'uppercase' },
});
