/*
 * Lets a member change or delete an existing entry. Saving and deleting both run through the form
 * from useEntryForm: saving with the values filled in, deleting through form.send after a
 * confirmation. The wrappers at the end ask for the login first and then for the entry.
 */
import { loginRequired } from '~/extensions/marivo.auth/app/guard/loginRequired';
import { PelnaButton } from '~/extensions/marivo.pelnova/app/components/PelnaButton';
import { needsRecord } from '~/extensions/trellik.navigation/app/components/needsRecord';
import { getRouteParams } from '~/extensions/trellik.navigation/app/services/navigation';
import type { ScreenProps } from '~/extensions/trellik.navigation/app/types';
import { Alert, connectStyle, type Style, Text } from '~/platform/kit';
import { EntryFormView } from '../components/EntryFormView';
import { ext } from '../const';
import { useEntryForm } from '../services/useEntryForm';
import { deleteInstance, updateInstance } from '../state/actions';
import type { CmsModelInstance } from '../state/types';

interface Params {
  cmsModelKey?: string;
  activeFilter?: string;
  /**
   * Required, unlike the other parameters: the view reads its id without a check and relies on
   * needsRecord.
   */
  instanceData: CmsModelInstance;
}

function CmsEditScreenView({ style, ...props }: ScreenProps & { style: Style }) {
  const { cmsModelKey = '', activeFilter, instanceData } = getRouteParams<Params>(props);
  const form = useEntryForm({
    cmsModelKey,
    activeFilter,
    instance: instanceData,
    texts: 'cmsEditScreen',
    save: (data) => updateInstance(instanceData.id, data),
  });

  // Called only from the alert below. Title and message are keys of texts, not the wording itself.
  const remove = () =>
    form.send(deleteInstance(instanceData.id), {
      title: 'deleteError.title',
      message: 'deleteError.message',
    });
  // The cancel button has no handler, as closing the alert is all it does.
  const confirm = () =>
    Alert.alert(form.text('deleteAlert.title'), '', [
      { text: form.text('deleteAlert.confirm'), style: 'destructive', onPress: remove },
      { text: form.text('deleteAlert.cancel') },
    ]);

  // The delete button is a child of the form view, so it appears below the submit button and stays
  // away while the form loads or isn't ready. The model has to allow it.
  return (
    <EntryFormView form={form}>
      {form.model.definition?.enable_instance_remove_by_user ? (
        <PelnaButton
          viewStyle={style.removeButton?.view}
          buttonStyle={style.removeButton?.button}
          onPress={confirm}
        >
          <Text style={style.removeButton?.text}>{form.text('deleteButtonText')}</Text>
        </PelnaButton>
      ) : null}
    </EntryFormView>
  );
}

/** An entry of the member, to be changed or deleted. */
export const CmsEditScreen = loginRequired(
  needsRecord('instanceData', connectStyle(ext('CmsEditScreen'))(CmsEditScreenView)),
);
