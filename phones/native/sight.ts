// What of the tree of views a member sees, and what a finger reaches.
import type { Phone } from '../types';
import { isText, readText } from './texts';
import { type Dispatch, type Entry, isModal, type View } from './tree';

const isLayer = (node: View) => node.viewName === 'RNSScreen' || isModal(node);
/** iPhones have one header for a whole stack, in which those of the screens below fade out. */
const isOldHeader = ({ props }: View) =>
  props.accessibilityElementsHidden === true && props.pointerEvents === 'none';
const isHidden = (node: View) =>
  node.props.display === 'none' ||
  (node.viewName === 'RNSScreen' && node.props.activityState === 0) ||
  (isModal(node) && node.props.visible === false) ||
  isOldHeader(node);
/** A whole text, or the label of what has none, such as a button with an icon. */
function readName([node, [parent]]: Entry) {
  const text = readText(node);
  if (!isText(node)) return text ? '' : (node.props.accessibilityLabel ?? '');
  return /Text/.test(parent?.viewName ?? '') ? '' : text;
}

interface Tree {
  listAll(): Entry[];
  dispatch: Dispatch;
}

export function createSight(phone: Phone, { listAll, dispatch }: Tree) {
  /** By their tags, the lowest first. */
  let openModals = new Set<number>();

  /** Around an open modal nothing counts any more: it has a window of its own. */
  const isSeen = ([node, parents]: Entry) => {
    const around = [node, ...parents];
    const modal = around.findIndex(({ tag }) => openModals.has(tag));
    return !(modal < 0 ? around : around.slice(0, modal)).some(isHidden);
  };

  /** All that can be seen, with the views around each; what lies further up comes last. */
  function list() {
    const order = [...openModals];
    const getHeight = ([node, parents]: Entry) => {
      const modal = [node, ...parents].find(({ tag }) => openModals.has(tag));
      return modal ? order.indexOf(modal.tag) : -1;
    };
    return listAll()
      .filter(isSeen)
      .sort((one, other) => getHeight(one) - getHeight(other));
  }
  const listInside = (all: Entry[], layer?: Entry) =>
    layer ? all.filter(([, parents]) => parents.includes(layer[0])) : all;

  return {
    isSeen,
    list,
    /**
     * Nothing below the splash screen, the system's questions and its alerts, and only what is inside
     * an open modal.
     */
    listReachable() {
      if (!phone.isSplashHidden || phone.openQuestions > 0 || phone.alert) return [];
      const all = list();
      const modal = all.findLast(([node]) => openModals.has(node.tag));
      return listInside(all, modal);
    },
    texts(isFrontOnly = false) {
      const all = list();
      const front = isFrontOnly ? all.findLast(([node]) => isLayer(node)) : undefined;
      return listInside(all, front)
        .map(readName)
        .filter((text) => text.trim());
    },
    /**
     * A modal opens in a screen that shows. Android closes it together with that screen
     * (`onDetachedFromWindow` in `ReactModalHostView.kt`), iPhones only when the app says so.
     */
    updateModals() {
      const before = openModals;
      openModals = new Set();
      const modals = listAll().filter(([node]) => isModal(node) && node.children.length > 0);
      for (const [node, parents] of modals) {
        const outer = parents.find(isModal);
        const stays =
          phone.os === 'ios' &&
          before.has(node.tag) &&
          !isHidden(node) &&
          (!outer || openModals.has(outer.tag));
        if (stays || isSeen([node, parents])) openModals.add(node.tag);
      }
      openModals = new Set([...[...before].filter((tag) => openModals.has(tag)), ...openModals]);
      const nodes = modals.map(([node]) => node);
      phone.windows.draw(nodes.filter(({ tag }) => openModals.has(tag)));
      if (phone.os === 'android') return;
      for (const [node, parents] of modals) {
        if (!before.has(node.tag) || openModals.has(node.tag)) continue;
        setTimeout(dispatch, 0, node, 'topDismiss');
        phone.windows.close(node, parents.find(isModal));
      }
    },
    forgetModals() {
      openModals = new Set();
    },
  };
}
