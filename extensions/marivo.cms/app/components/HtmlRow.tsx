import { Alert, Touchable, View } from '~/platform/kit';
import { getEntryName } from '../services/fieldTexts';
import type { CmsDetailsRequirement, CmsModel, CmsModelInstance } from '../state/types';
import { CmsHTMLItem } from './CmsHTMLItem';

interface Props {
  model: CmsModel;
  instance: CmsModelInstance;
  /** The condition that this member doesn't meet. */
  failed?: CmsDetailsRequirement;
  onPress: () => void;
}

function showAlert({ title = '', message = '' }: CmsDetailsRequirement['alert'] = {}) {
  if (title || message) Alert.alert(title, message);
}

/** An entry drawn by its web page. The page takes no touches here, so that a tap opens the entry. */
export const HtmlRow = ({ model, instance, failed, onPress }: Props) => (
  <Touchable
    accessibilityRole="button"
    accessibilityLabel={getEntryName(model, instance)}
    onPress={failed ? () => showAlert(failed.alert) : onPress}
    style={failed && { opacity: 0.5 }}
  >
    <View pointerEvents="none">
      <CmsHTMLItem
        source={{ uri: model.html_layout }}
        webviewProps={instance}
        height={model.definition?.style?.height ?? 450}
      />
    </View>
  </Touchable>
);
