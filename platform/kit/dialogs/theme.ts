/*
 * Builds the style entries for the alert, the toast host and the action sheet. Each top-level key
 * is the full name under which a component looks up its entry, and the nested records are the
 * named parts it picks out. The colours come from theme variables that are resolved during the
 * call, so a tree that was built earlier keeps its old ones.
 */
import { changeColorAlpha, isLight } from '../engine/colours';
import type { Style } from '../engine/types';
import { resolveVariable } from '../engine/variables';

export const dialogsTheme = (): Style => {
  const textColor = resolveVariable('text.color');
  const surface = resolveVariable('paperColor');
  const action = resolveVariable('links.color');
  // Only an explicit false from isLight picks the pale red; any other answer falls back to the
  // dark one. The alert and the action sheet share this record.
  const destructive = { color: isLight(surface) === false ? '#FF8A80' : '#C62828' };
  // Some part names are tied to code elsewhere. AlertDialog looks up `${button.style}ButtonText`,
  // so "cancel" finds `cancelButtonText`, while "default" has no part and keeps plain
  // `buttonText`. It lays `manyButtons` over `buttons` for three or more buttons or large text, so
  // that part must undo the row and its wrapping. ToastHost takes out `toast` and `text` and uses
  // all the remaining keys as the position of its outer view.
  return {
    'trellik.ui.Alert': {
      backdrop: {
        flex: 1,
        alignItems: 'center',
        justifyContent: 'center',
        padding: 24,
        backgroundColor: 'rgba(0, 0, 0, 0.5)',
      },
      card: {
        width: '100%',
        maxWidth: 340,
        maxHeight: '100%',
        paddingTop: 24,
        paddingBottom: 12,
        borderRadius: 16,
        backgroundColor: surface,
      },
      title: {
        paddingHorizontal: 24,
        paddingBottom: 12,
        fontSize: 19,
        lineHeight: 25,
        fontWeight: 'bold',
        color: textColor,
      },
      messageArea: { flexGrow: 0, marginBottom: 12, paddingHorizontal: 24 },
      message: { fontSize: 15, lineHeight: 22, color: changeColorAlpha(textColor, 0.8) },
      buttons: {
        flexDirection: 'row',
        flexWrap: 'wrap',
        justifyContent: 'flex-end',
        paddingHorizontal: 12,
      },
      manyButtons: { flexDirection: 'column', flexWrap: 'nowrap', alignItems: 'stretch' },
      button: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 12 },
      buttonText: { fontSize: 15, fontWeight: 'bold', textAlign: 'right', color: action },
      cancelButtonText: { fontWeight: 'normal', color: changeColorAlpha(textColor, 0.8) },
      destructiveButtonText: destructive,
    },
    'trellik.ui.ToastHost': {
      position: 'absolute',
      left: 0,
      right: 0,
      bottom: 80,
      alignItems: 'center',
      paddingHorizontal: 24,
      toast: {
        maxWidth: 420,
        paddingHorizontal: 18,
        paddingVertical: 12,
        borderRadius: 22,
        backgroundColor: 'rgba(33, 33, 33, 0.92)',
      },
      text: { fontSize: 14, lineHeight: 20, textAlign: 'center', color: '#FFFFFF' },
    },
    'trellik.ui.ActionSheetProvider': {
      layer: { justifyContent: 'flex-end' },
      sheet: {
        maxHeight: '80%',
        paddingVertical: 8,
        borderTopLeftRadius: 16,
        borderTopRightRadius: 16,
        backgroundColor: surface,
      },
      heading: { paddingHorizontal: 20, paddingVertical: 12 },
      title: { fontSize: 16, fontWeight: 'bold', color: textColor },
      message: { marginTop: 4, fontSize: 14, color: changeColorAlpha(textColor, 0.7) },
      option: { minHeight: 52, justifyContent: 'center', paddingHorizontal: 20 },
      optionText: { fontSize: 16, color: textColor },
      destructiveOptionText: destructive,
      cancelOptionText: { color: changeColorAlpha(textColor, 0.7) },
    },
  };
};
