/*
 * Draws the form that the create and edit screens share. It keeps no values itself: each field
 * shows what form.values holds under its key, and reports changes through form.change, which leads
 * to the next drawing. The button hands over to form.submit.
 */
import type { ReactNode } from 'react';
import { PelnaButton } from '~/extensions/marivo.pelnova/app/components/PelnaButton';
import { LoadingScreen } from '~/extensions/trellik.application/app/components/LoadingScreen';
import { EmptyStateView, KeyboardAwareScrollView, Screen, Text } from '~/platform/kit';
import type { EntryForm } from '../services/useEntryForm';
import { EntryField } from './EntryField';

interface Props {
  form: EntryForm;
  /** Below the button that sends the entry. */
  children?: ReactNode;
}

const submitButton = { marginVertical: 15 };

/** The form of an entry, and what stands in its place while it can't be filled in. */
export function EntryFormView({ form, children }: Props) {
  // Loading has to be asked first: a form that is still loading would otherwise show the error if
  // it isn't ready yet.
  if (form.isLoading) return <LoadingScreen />;
  if (!form.isReady) {
    return (
      <Screen>
        <EmptyStateView icon="error" message={form.text('dataNotAvailable')} />
      </Screen>
    );
  }
  // With "handled", a tap on the button works at once while the keyboard is open, instead of only
  // closing it.
  return (
    <Screen>
      <KeyboardAwareScrollView keyboardShouldPersistTaps="handled">
        {form.fields.map((field) => (
          <EntryField
            key={field.key}
            field={field}
            value={form.values[field.key]}
            onChange={(value) => form.change(field.key, value)}
          />
        ))}
        <PelnaButton
          testID="button.submit"
          iconName="submit_form"
          viewStyle={submitButton}
          onPress={form.submit}
        >
          <Text>{form.text('submitButtonText')}</Text>
        </PelnaButton>
        {children}
      </KeyboardAwareScrollView>
    </Screen>
  );
}
