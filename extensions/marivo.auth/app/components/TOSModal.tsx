/*
 * Shows the terms with their consent boxes and calls `onAccept` only when no box is left unticked.
 * The auth settings decide which boxes there are; each tick is stored under the key of its box,
 * and accepting looks up those keys. A refused attempt brings an alert and leaves the ticks as
 * they are. The settings are held from the first render, while the links within the texts follow
 * the store.
 */
import { type ReactNode, useState } from 'react';
import { shallowEqual, useSelector } from 'react-redux';
import { ConsentRow } from '~/extensions/marivo.pelnova/app/components/ConsentRow';
import { PelnaButton } from '~/extensions/marivo.pelnova/app/components/PelnaButton';
import { PelnaHtml } from '~/extensions/marivo.pelnova/app/components/PelnaHtml';
import { textsOf } from '~/extensions/trellik.i18n/app/textsOf';
import { openURL } from '~/platform/device/links';
import {
  Alert,
  connectStyle,
  Divider,
  getTestProps,
  Modal,
  ScrollView,
  type Style,
  Text,
  Title,
  Touchable,
  View,
} from '~/platform/kit';
import { ext } from '../const';
import { getTermsLinks, type TermsLinks } from '../services/termsLinks';
import { getPelnaSettings } from '../state/selectors';
import type { SettingsGroup } from '../state/settings';

export interface TOSModalProps {
  /** The host hides the modal itself, in both callbacks. */
  visible: boolean;
  /** Called once every box is ticked. */
  onAccept?: () => void;
  /**
   * Also called when the system asks the modal to close, as Android's back button does.
   */
  onReject: () => void;
}

interface Box {
  /**
   * Finds the tick again, so it must be unique among the boxes shown.
   */
  key: string;
  html: string;
  testID: string;
}

/** Long terms roll: the buttons below them must stay within reach. */
const FITS_SCREEN = { maxWidth: '100%', maxHeight: '100%' } as const;
/** Else a long word in large letters would push the boxes off the screen. */
const FITS_BOX = { maxWidth: '100%' } as const;

const text = textsOf(ext());

/**
 * Boxes from the settings go before the split pair, and the pair before the single box. The index
 * is taken before entries without a text are dropped, so texts at places 0 and 2 get the keys
 * `0_checkbox` and `2_checkbox`.
 */
function getBoxes(settings: SettingsGroup<'auth'> = {}, links: TermsLinks): Box[] {
  const { tos_checkboxes: own, tos_modal_double_checkbox: isSplit } = settings;
  const box = (key: string, html: string) => ({ key, html, testID: `tosModal.checkbox.${key}` });
  // An empty list falls through to the standard boxes. A list whose entries all lack a text
  // doesn't: it gives no boxes.
  if (own?.length) {
    return own.flatMap(({ description }, index) =>
      description ? [box(`${index}_checkbox`, description)] : [],
    );
  }
  if (isSplit === true) {
    return [
      box('privacyPolicy', text('privacyPolicyText', links)),
      box('terms', text('termsText', links)),
    ];
  }
  return [{ key: 'tos', html: text('tosText', links), testID: 'tosModal.checkbox' }];
}

function TOSModalView({
  visible,
  onAccept,
  onReject,
  style,
}: TOSModalProps & { style: Style }): ReactNode {
  const settings = useSelector((state: unknown) => getPelnaSettings(state, 'auth'));
  // Compares the links one by one, so a new object with the same links causes no new render.
  const links = useSelector(getTermsLinks, shallowEqual);
  // Keys may be mere positions in the settings. If the list changed under an open modal, a tick
  // given for one text could count for another.
  const [createdWith] = useState(settings);
  // Lives as long as the component: hiding the modal through `visible` alone doesn't clear the
  // ticks.
  const [ticks, setTicks] = useState<Record<string, boolean>>({});
  const boxes = getBoxes(createdWith, links);
  const description = text('tosModal.description');

  const accept = () => {
    // A box never touched has no entry and counts as unticked. For an empty list `every` is true,
    // so without boxes the first press accepts.
    if (boxes.every(({ key }) => ticks[key])) onAccept?.();
    else Alert.alert('', text('tosNotAcceptedAlertText'));
  };
  // Shared by the description and the boxes, so links look alike and open the same way in both.
  const textProps = {
    customTagStyles: { a: style.modalLinkText, p: style.modalText },
    customHandleLinkPress: openURL,
  };
  return (
    <Modal
      transparent
      animationType="none"
      visible={visible}
      onRequestClose={onReject}
      accessibilityLabel={text('tosModal.title')}
    >
      <View style={style.modalContainer}>
        <View style={[style.modalInnerContainer, FITS_SCREEN]}>
          <Title style={style.modalTitle}>{text('tosModal.title')}</Title>
          <ScrollView style={FITS_BOX}>
            {description ? <PelnaHtml html={description} styleName="" {...textProps} /> : null}
            {boxes.map(({ key, html, testID }) => (
              <ConsentRow
                key={key}
                html={html}
                checked={ticks[key] ?? false}
                onChange={(isTicked) => setTicks({ ...ticks, [key]: isTicked })}
                boxStyle={style.checkBox}
                testID={testID}
                {...textProps}
              />
            ))}
          </ScrollView>
          <Divider styleName="line" style={style.divider} />
          <PelnaButton
            fullWidth
            buttonStyle={style.closeButton}
            onPress={accept}
            {...getTestProps('button.tosModalAccept')}
          >
            <Text style={style.closeButtonText}>{text('tosModalAcceptText')}</Text>
          </PelnaButton>
          <Touchable accessibilityRole="button" style={style.rejectButton} onPress={onReject}>
            <Text style={style.modalText}>{text('tosModalRejectText')}</Text>
          </Touchable>
        </View>
      </View>
    </Modal>
  );
}

/** Asks for the terms before a way in that may create an account. */
export const TOSModal = connectStyle(ext('TOSModal'))(TOSModalView);
