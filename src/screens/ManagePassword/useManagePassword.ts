/*
 * Runs a password change from typed entries to either leaving the form or showing one failure
 * message. A submit compares the new password with its confirmation, calls updatePassword, then
 * goes through finish on success or fail otherwise. Two pieces of state describe a failure
 * together: hasFailed says whether a message shows, isRefused which one.
 */
import { useState } from 'react';
import { string as text } from 'yup';
import { isRefusal } from '@/commerce/client/errors';
import { useLeaveForm } from '@/features/account/forms/useLeaveForm';
import { useForm } from '@/foundation/forms/useForm';
import { useTimedFlag } from '@/foundation/hooks/useTimedFlag';
import { keys, string } from '@/foundation/i18n/i18n';
import type { TranslationKey } from '@/foundation/i18n/types';
import { defineSchema, inOrder } from '@/foundation/validation/fieldRules';
import { updatePassword } from '@/state/account/profile';
import { useAppDispatch } from '@/state/hooks';

const texts = keys.managePassword;
const initialValues = { currentPassword: '', newPassword: '', confirmation: '' };

const requiredField = (label: TranslationKey) =>
  text().required(`${string(label)} ${string(keys.errors.required)}`);

const validationSchema = defineSchema({
  currentPassword: requiredField(texts.currentPassword),
  newPassword: inOrder(requiredField(texts.newPassword), [
    (value, { currentPassword }) => (value === currentPassword ? 'Cannot use the same password' : undefined),
  ]),
  confirmation: requiredField(texts.confirmNewPassword),
});

export function useManagePassword(onSaved: () => void) {
  const dispatch = useAppDispatch();
  const [hasFailed, setFailed] = useTimedFlag();
  const [isRefused, setRefused] = useState(false);
  const finish = useLeaveForm(onSaved);

  // The reason is set on each failure, so a refusal from an earlier attempt can't pick the message
  // for a later one.
  function fail(byRefusal: boolean) {
    setRefused(byRefusal);
    setFailed(true);
  }

  const form = useForm({
    initialValues,
    validationSchema,
    async onSubmit({ currentPassword, newPassword, confirmation }, { setErrors }) {
      // A mismatch stops here, before updatePassword, and lands on the confirmation field instead
      // of in the general failure message.
      if (newPassword !== confirmation)
        return setErrors({ confirmation: string(texts.confirmPasswordError) });
      // Takes down the last attempt's message while the new one is running.
      setFailed(false);
      try {
        if (await updatePassword(dispatch, currentPassword, newPassword)) finish();
        else fail(false);
      } catch (error) {
        // A refusal is put down to the current password; another thrown error reads the same as a
        // false result.
        fail(isRefusal(error));
      }
    },
  });

  return {
    form,
    failure: hasFailed ? string(isRefused ? texts.currentPasswordError : keys.errors.common) : undefined,
    clearFailure: () => setFailed(false),
  };
}
