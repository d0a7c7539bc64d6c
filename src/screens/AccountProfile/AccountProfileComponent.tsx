/*
 * Lays out the profile page: a circle with the member's initials, the form, and a footer whose
 * button submits it. `useProfileForm` supplies the saved account, the form and the failure flag,
 * and calls `onSaved` through the saving hook. The initials come from the saved account and not
 * from the form, so they stay the same while a name is being typed.
 */
import { compact } from 'es-toolkit/array/compact';
import { StyleSheet, View } from 'react-native';
import { Banner } from '@/features/account/forms/Banner';
import { FormBody } from '@/features/account/forms/FormBody';
import { FormFooter } from '@/features/account/forms/FormFooter';
import { keys, string } from '@/foundation/i18n/i18n';
import { fontFamilyDisplay } from '@/foundation/theme/fonts';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { LimitedText } from '@/platform/text/LimitedText';
import { maxGrowth } from '@/platform/text/maxGrowth';
import { ProfileEditForm } from './ProfileEditForm';
import { useProfileForm } from './useProfileForm';

/** By code point, as a name may start with a letter that takes two code units. */
const initialOf = (name: string) => Array.from(name)[0];

export function AccountProfileComponent({ onSaved }: { onSaved: () => void }) {
  const { account, form, hasFailed } = useProfileForm(onSaved);

  // The circle needs a first name. `compact` drops a missing last name before joining, so "Maya"
  // alone gives "M" without a trailing space, and "Maya" with "Berg" gives "M B".
  return (
    <>
      {hasFailed && <Banner />}
      <FormBody>
        {!!account?.firstName && (
          <View style={styles.avatar}>
            <LimitedText maxFontSizeMultiplier={maxGrowth.badge} style={styles.initials}>
              {compact([account.firstName, account.lastName]).map(initialOf).join(' ')}
            </LimitedText>
          </View>
        )}
        <ProfileEditForm form={form} />
      </FormBody>
      <FormFooter text={string(keys.CTAButton.save)} enableLoading handleOnPress={form.submitForm} />
    </>
  );
}

/**
 * The radius is half of the 80 by 80 box, which makes it a circle.
 */
const styles = StyleSheet.create({
  avatar: {
    width: 80,
    height: 80,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    marginBottom: 28,
    borderRadius: 40,
    backgroundColor: palette.buttonPrimary,
  },
  initials: {
    fontFamily: fontFamilyDisplay,
    fontSize: textSize.pageTitle,
    textTransform: 'uppercase',
    color: palette.textButtonLabelPrimary,
  },
});
