/*
 * Shows a button that opens a modal with a short form, and posts what was entered through
 * `sendFeedback`. `CMSFeedback` owns the modal and counts its openings, while `FeedbackForm` owns
 * the outcome of sending. A press on submit goes through `useFormSubmit` to `submitReview`, which
 * tells the owner and then posts. Success replaces the form with thanks; a failure puts a message
 * above it and leaves the form for another try.
 */
import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { AlertText } from '@/foundation/theme/AlertText';
import { Modal } from '@/platform/modal/Modal';
import { SafeAreaView } from '@/platform/safeArea/SafeAreaView';
import { ScrollView } from '@/platform/scroll/ScrollView';
import { Button, type ButtonProps } from '@/qvcomponents/Button/Button';
import { Form } from '@/qvcomponents/dormant/Form/Form';
import type { FieldsOptions } from '@/qvcomponents/dormant/Form/FormField';
import { type FormValue, fieldTypes } from '@/qvcomponents/dormant/Form/fieldTypes';
import { useFormSubmit } from '@/qvcomponents/dormant/Form/useFormSubmit';
import { padding } from '@/qvcomponents/theme/theme';
import { tr, trKeys } from '@/qvcomponents/translations';
import { type Feedback, sendFeedback } from './sendFeedback';

const texts = trKeys.keldane.feedback;
const submitTexts = texts.actions.submit;

/**
 * The keys are the names under which the entered values reach `submitReview`, and must match those
 * of `defaultOptions`.
 */
const FIELDS = { email: fieldTypes.text, feedback: fieldTypes.text };

/**
 * A function, so that the texts are looked up when the form is drawn and not when the module
 * loads. It is called without an argument; the default only unpacks the two groups of texts.
 */
const defaultOptions = ({ email, feedback } = texts.form): FieldsOptions => ({
  email: {
    label: tr.string(email.label),
    placeholder: tr.string(email.placeholder),
    error: tr.string(email.error),
    keyboardType: 'email-address',
    autoCorrect: false,
    autoCapitalize: 'none',
  },
  feedback: { label: tr.string(feedback.label), error: tr.string(feedback.error), multiline: true },
});

/**
 * The feedback text is left out because the form composes it.
 */
interface CMSFeedbackProps extends Omit<Feedback, 'feedback'> {
  propertyId?: string | number;
  /** Called just before the feedback is sent. */
  onSubmit?: (feedback: Feedback) => void;
  /** An entry replaces that field's options whole. */
  fieldOptions?: FieldsOptions;
  /**
   * Has no `onPress`, because the button must count the opening as well as show the modal.
   */
  openButtonProps?: Omit<ButtonProps, 'onPress'>;
  /**
   * Spread after the defaults, so an `onPress` given here replaces the submitting.
   */
  submitButtonProps?: ButtonProps;
  /**
   * Likewise, an `onPress` given here replaces the closing, and the owner then has no other handle
   * on the modal's visibility.
   */
  closeButtonProps?: ButtonProps;
  /**
   * Also names the modal for screen readers, even when `renderModalTitle` draws the heading. The
   * button that opens it keeps the standard title.
   */
  modalTitle?: string;
  successMessage?: string;
  errorMessage?: string;
  renderModalTitle?: () => ReactNode;
  renderModalBody?: () => ReactNode;
  renderSuccessMessage?: () => ReactNode;
  renderErrorMessage?: () => ReactNode;
  modalContainerStyle?: StyleProp<ViewStyle>;
  modalTitleStyle?: StyleProp<TextStyle>;
  successMessageStyle?: StyleProp<TextStyle>;
  errorMessageStyle?: StyleProp<TextStyle>;
}

function FeedbackForm({ vid, referrer, ...props }: CMSFeedbackProps) {
  // Undefined until the first answer. Once it is 'sent' nothing changes it back, since a later
  // failure keeps an outcome that is already there.
  const [outcome, setOutcome] = useState<'sent' | 'failed'>();

  // Joins both fields into the one text that the service takes: 'maya' and 'Slow' become 'maya', a
  // line break and 'Slow'.
  const submitReview = (value: FormValue) => {
    const feedback = { vid, referrer, feedback: `${value.email}\n${value.feedback}` };
    props.onSubmit?.(feedback);
    sendFeedback(props.propertyId, feedback).then(
      () => setOutcome('sent'),
      // Of two presses, one that got through is enough.
      () => setOutcome((latest) => latest ?? 'failed'),
    );
  };
  const { form, submit } = useFormSubmit(submitReview);

  // Returning here takes the form and its submit button off the screen, so the same feedback
  // cannot be sent again.
  if (outcome === 'sent')
    return props.renderSuccessMessage ? (
      props.renderSuccessMessage()
    ) : (
      <AlertText style={props.successMessageStyle}>
        {props.successMessage ?? tr.string(submitTexts.success)}
      </AlertText>
    );

  // A function, so that it can be swapped for `renderErrorMessage` and is called only after a
  // failure.
  const failure = () => (
    <AlertText style={[styles.failure, props.errorMessageStyle]}>
      {props.errorMessage ?? tr.string(submitTexts.failure)}
    </AlertText>
  );

  return (
    <>
      {outcome === 'failed' && (props.renderErrorMessage ?? failure)()}
      <Form ref={form} fieldsTypes={FIELDS} fieldsOptions={{ ...defaultOptions(), ...props.fieldOptions }} />
      <Button title={tr.string(submitTexts.actionBtn)} onPress={submit} {...props.submitButtonProps} />
    </>
  );
}

/** A button that opens a form for reporting an issue to the site-feedback service. */
export function CMSFeedback(props: CMSFeedbackProps) {
  const [modalVisible, setModalVisible] = useState(false);
  // Each opening starts with a fresh form.
  const [openings, setOpenings] = useState(0);
  const title = props.modalTitle ?? tr.string(texts.title);

  const closeModal = () => setModalVisible(false);
  // The count is the key of `FeedbackForm`. Going from 1 to 2 makes React mount a new one, which
  // drops the old outcome and the typed text. Closing leaves the count alone.
  const openModal = () => {
    setOpenings(openings + 1);
    setModalVisible(true);
  };

  return (
    <View>
      <Modal aria-label={title} visible={modalVisible} onRequestClose={closeModal}>
        <SafeAreaView style={styles.screen}>
          <ScrollView
            automaticallyAdjustKeyboardInsets
            keyboardShouldPersistTaps="handled"
            contentContainerStyle={[styles.content, props.modalContainerStyle]}
          >
            <View style={styles.header}>
              {props.renderModalTitle ? (
                props.renderModalTitle()
              ) : (
                <Text accessibilityRole="header" style={[styles.title, props.modalTitleStyle]}>
                  {title}
                </Text>
              )}
              <Button
                title={tr.string(submitTexts.cancelBtn)}
                onPress={closeModal}
                style={styles.close}
                {...props.closeButtonProps}
              />
            </View>
            {props.renderModalBody?.()}
            <FeedbackForm key={openings} {...props} />
          </ScrollView>
        </SafeAreaView>
      </Modal>
      <Button title={tr.string(texts.title)} {...props.openButtonProps} onPress={openModal} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { padding: padding.wide, rowGap: padding.base },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { flexShrink: 1, fontSize: 18, fontWeight: 'bold' },
  close: { paddingHorizontal: padding.wide },
  failure: { color: 'red' },
});
