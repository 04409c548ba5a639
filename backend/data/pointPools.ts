/*
 * Defines the pools in which points or stamps are counted, each with its pictures and display
 * settings, and cuts a pool down to the short form that a reward carries. Rewards refer to a pool
 * by id, so an id used there has to exist here.
 */
import type { PointPool } from '~/backend/rewards/Reward';

/** Points and stamps that are counted apart from the account. */
export interface PoolDefinition extends PointPool {
  key: string;
  /**
   * The bounds are inclusive for the coffee pass: its 11 pictures cover 0 to 10 stamps, one exact
   * count each.
   */
  images: { id: string; image: string; display_from?: number; display_until?: number }[];
  metadata: {
    description?: string;
    hide_scan_button?: boolean;
    /**
     * Links a status to a picture by the picture's id, which must occur in images of the same
     * pool.
     */
    status_mapping?: { status_id: string; point_pool_image_id: string }[];
  };
}

export const pointPools: PoolDefinition[] = [
  {
    id: '20',
    key: 'kaffeepass',
    type: 'SC',
    name: 'Kaffeepass',
    images: Array.from({ length: 11 }, (_, stamps) => ({
      id: `kaffeepass-${stamps}`,
      image: `{F}/kaffeepass/${stamps}.png`,
      display_from: stamps,
      display_until: stamps,
    })),
    metadata: {
      description: 'Für jeden Kaffee gibt es einen Stempel. Der zehnte geht auf uns!',
    },
  },
  {
    id: '21',
    key: 'brotpunkte',
    type: 'GN',
    name: 'Brotpunkte',
    images: [{ id: 'brotpunkte', image: '{F}/brotpunkte.png' }],
    metadata: {
      description: '<p>Ein Brotpunkt für jeden ganzen Laib.</p>',
      hide_scan_button: true,
    },
  },
  {
    id: '22',
    key: 'bund',
    type: 'GN',
    name: 'Bund der Brotfreunde',
    images: [
      { id: 'bund-start', image: '{F}/bund/start.png', display_until: 1 },
      { id: 'bund-stammgast', image: '{F}/bund/stammgast.png', display_until: 2 },
      { id: 'bund-brotfreund', image: '{F}/bund/brotfreund.png', display_until: 3 },
    ],
    metadata: {
      description: '<p>Je treuer der Gast, desto voller der Korb.</p>',
      hide_scan_button: true,
      status_mapping: [
        { status_id: '5', point_pool_image_id: 'bund-brotfreund' },
        { status_id: '3', point_pool_image_id: 'bund-stammgast' },
      ],
    },
  },
];

export function poolOf(id: string): PointPool {
  // The exclamation mark only quiets the compiler: an unknown id gives undefined, and taking it
  // apart throws a TypeError.
  const { type, name } = pointPools.find((pool) => pool.id === id)!;
  // Leaves out key, images and metadata, so they don't travel with each reward.
  return { id, type, name };
}
