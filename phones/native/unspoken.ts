// What VoiceOver and TalkBack make of the tree of views.
import type { System } from '../types';
import { readText } from './texts';
import type { View } from './tree';

const isText = ({ viewName }: View) => /^RCT(Selectable|Virtual)?Text$/.test(viewName);
const isControl = ({ viewName }: View) => /TextInput|Switch/.test(viewName);
const getGiven = ({ handle }: View) => handle.stateNode?.canonical?.currentProps ?? {};
const isPressArea = (node: View) =>
  Boolean(getGiven(node).onClick) && getGiven(node).focusable !== false;

/** The press areas in sight that the screen reader can't reach, or has no name for. */
export function findUnspoken(root: View, os: System) {
  const isHidden = ({ props }: View) =>
    props.display === 'none' ||
    props.opacity === 0 ||
    props.activityState === 0 ||
    (os === 'ios'
      ? props.accessibilityElementsHidden === true
      : props.importantForAccessibility === 'no-hide-descendants');
  const getName = (node: View): string =>
    node.props.accessibilityLabel ||
    node.props.placeholder ||
    (isText(node) ? readText(node).trim() : '') ||
    node.children
      .filter((child) => !isHidden(child))
      .map(getName)
      .filter(Boolean)
      .join(', ');
  /** iPhones take an accessible view as one thing; what isn't accessible has to hold such a view. */
  const isElement = (node: View) =>
    isControl(node) ||
    (isText(node) ? node.props.accessible !== false : node.props.accessible === true);
  const isReachable = (node: View): boolean =>
    !isHidden(node) && (isElement(node) || node.children.some(isReachable));

  const found: View[] = [];
  const look = (node: View) => {
    if (isHidden(node)) return;
    const isLost = os === 'ios' && !isReachable(node);
    if (isPressArea(node) && (isLost || !getName(node))) found.push(node);
    if (os === 'android' || !isElement(node)) node.children.forEach(look);
  };
  look(root);
  return found.map(({ props, viewName }) => props.accessibilityLabel ?? props.testID ?? viewName);
}
