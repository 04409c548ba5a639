/*
 * Shows alerts, toasts, an action sheet and a modal, each opened by a button. Alerts and toasts
 * are called directly, the action sheet through a hook, and only the modal follows state. Several
 * answers are shown as a toast, so one can see which way a dialog was left. ActionSheetProvider
 * wraps everything because SheetButton needs it above itself, and ToastHost stands beside Page,
 * outside its ScrollView.
 */
import { useState } from 'react';
import {
  ActionSheetProvider,
  Alert,
  Button,
  Modal,
  showToast,
  Text,
  ToastHost,
  useActionSheet,
  View,
} from '~/platform/kit';
import { Example, Page } from '../Page';

/**
 * The constant assertion keeps the style as the literal 'destructive'; as a plain string it
 * wouldn't fit a type that lists the allowed styles.
 */
const remove = {
  text: 'Delete',
  style: 'destructive',
  // Deletes nothing; the toast shows that this button was pressed. "Keep" has no handler and
  // leaves no toast.
  onPress: () => showToast('Deleted'),
} as const;

/**
 * A component of its own because the hook must run below ActionSheetProvider. DialogsPage renders
 * that provider itself, so a call there would run above it.
 */
function SheetButton() {
  const { showActionSheetWithOptions } = useActionSheet();
  // The indexes in the call count from 0 into this list: 2 is "Delete picture" and 3 is "Cancel".
  // Adding or moving an entry means adapting them, or the wrong one is marked. The callback reads
  // the same list, so index 0 shows the toast "Camera".
  const options = ['Camera', 'Gallery', 'Delete picture', 'Cancel'];
  return (
    <Button
      styleName="secondary"
      onPress={() =>
        showActionSheetWithOptions(
          { title: 'Profile picture', options, destructiveButtonIndex: 2, cancelButtonIndex: 3 },
          (index) => showToast(options[index]),
        )
      }
    >
      <Text>Choose a picture</Text>
    </Button>
  );
}

/**
 * The alert with three buttons passes undefined as its message because the buttons are the third
 * argument. The one with two buttons also passes options, whose onDismiss answers with the toast
 * "Dismissed".
 */
export function DialogsPage() {
  // The modal is visible just as long as this is true, so its close button and onRequestClose,
  // which serves the back button, both have to set it to false. The button for the alert leaves it
  // alone, so that the alert appears while the modal is still open.
  const [isOpen, setIsOpen] = useState(false);
  return (
    <ActionSheetProvider>
      <Page title="Dialogs" about="What the system asks and says, on phones with its own means.">
        <Example name="Alert, without buttons" says="Gets one that closes it.">
          <Button
            styleName="secondary"
            onPress={() => Alert.alert('Code not known', 'Please check the code on your receipt.')}
          >
            <Text>Say something</Text>
          </Button>
        </Example>
        <Example
          name="Alert, two buttons"
          says="Closes by a button; by the back button if cancelable."
        >
          <Button
            styleName="secondary"
            onPress={() =>
              Alert.alert(
                'Delete the picture?',
                'Your friends will see your initials instead.',
                [{ text: 'Keep', style: 'cancel' }, remove],
                { cancelable: true, onDismiss: () => showToast('Dismissed') },
              )
            }
          >
            <Text>Ask something</Text>
          </Button>
        </Example>
        <Example name="Alert, three buttons" says="More than two stand below one another.">
          <Button
            styleName="secondary"
            onPress={() =>
              Alert.alert('Do you like the app?', undefined, [
                { text: 'Rate it now' },
                { text: 'Ask me later' },
                { text: 'No, thanks', style: 'cancel' },
              ])
            }
          >
            <Text>Offer a choice</Text>
          </Button>
        </Example>
        <Example name="showToast" says="A short note that goes by itself.">
          <View styleName="horizontal">
            <Button styleName="secondary" onPress={() => showToast('Copied')}>
              <Text>Short</Text>
            </Button>
            <Button
              styleName="secondary sm-gutter-left"
              onPress={() => showToast('Your code was copied. Send it to a friend.', 'long')}
            >
              <Text>Long</Text>
            </Button>
          </View>
        </Example>
        <Example name="useActionSheet" says="A few ways to go on.">
          <SheetButton />
        </Example>
        <Example name="Modal" says="The bare layer, for whatever draws its own.">
          <Button styleName="secondary" onPress={() => setIsOpen(true)}>
            <Text>Open</Text>
          </Button>
          <Modal
            visible={isOpen}
            transparent
            animationType="fade"
            onRequestClose={() => setIsOpen(false)}
          >
            <View styleName="flexible center" style={{ backgroundColor: 'rgba(0, 0, 0, 0.5)' }}>
              <View styleName="paper content">
                <Text>The back button closes it too.</Text>
                <Button styleName="sm-gutter-top" onPress={() => setIsOpen(false)}>
                  <Text>Close</Text>
                </Button>
                <Button styleName="textual clear" onPress={() => Alert.alert('Above the modal')}>
                  <Text>Alert</Text>
                </Button>
              </View>
            </View>
          </Modal>
        </Example>
      </Page>
      <ToastHost />
    </ActionSheetProvider>
  );
}
