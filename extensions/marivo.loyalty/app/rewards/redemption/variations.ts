import type { Bounty, PromoRecord, VariationGroup } from '../../state/types';

type Option = VariationGroup['options'][number];

/** The chosen option of each variation group, by the group's key. */
export type VariationSelection = Record<string, Option>;

const PLACEHOLDER = 'placeholder';

const getGroups = (reward: Bounty): VariationGroup[] => {
  const groups = reward.variations?.variation_groups;
  return Array.isArray(groups) ? groups : [];
};

/** The groups that offer a choice, each beginning with its placeholder where it has one. */
export const getBountyVariations = (reward: Bounty): VariationGroup[] =>
  getGroups(reward)
    .filter(({ key, options }) => key && Array.isArray(options) && options.length > 0)
    .map(({ placeholder, ...group }) =>
      placeholder
        ? { ...group, options: [{ value: PLACEHOLDER, label: placeholder }, ...group.options] }
        : group,
    );

export const initVariationsState = (groups: VariationGroup[]): VariationSelection =>
  Object.fromEntries(groups.map(({ key, options }) => [key, options[0]]));

const isChosen = (option?: Option) => Boolean(option?.value) && option?.value !== PLACEHOLDER;

export const isSelectionComplete = (selection: VariationSelection) =>
  Object.values(selection).every(isChosen);

/** The selection as a redemption sends it, without what is still to be chosen. */
export const formatVariations = (selection: VariationSelection) =>
  Object.entries(selection)
    .filter(([, option]) => isChosen(option))
    .map(([key, { value }]) => ({ key, value }));

/** Names what was chosen in a redemption; null when the reward no longer tells. */
export function getSelectedVariationsText(redeemed: PromoRecord, reward: Bounty): string | null {
  const chosen = redeemed.variations ?? [];
  if (Object.keys(reward.variations ?? {}).length === 0 || chosen.length === 0) return null;
  const groups = getGroups(reward);

  const parts = chosen.map(({ key, value }) => {
    const group = groups.find((candidate) => candidate.key === key);
    if (!group) return `${key}: ${value}`;
    const option = group.options?.find((candidate) => candidate.value === value);
    return option && `${group.name ?? key}: ${option.label}`;
  });
  if (parts.every(Boolean)) return parts.join(', ');
  console.debug('A chosen variation is not among the options of reward', reward.id);
  return null;
}
