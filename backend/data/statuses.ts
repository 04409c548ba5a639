import type { Status } from '~/backend/members/records';

/** By id. The last one is held, but not shown in the account. */
export const statuses: Record<number, Status> = {
  3: {
    id: 3,
    name: 'Stammgast',
    icon: '{F}/status/stammgast.png',
    definition_app: {
      trellik_user_group_id: '5f0000000000000000000003',
      show_in_accout_details: true,
    },
  },
  5: {
    id: 5,
    name: 'Brotfreund',
    icon: '{F}/status/brotfreund.png',
    definition_app: {
      trellik_user_group_id: '5f0000000000000000000005',
      show_in_accout_details: true,
    },
  },
  9: {
    id: 9,
    name: 'Filialteam',
    icon: '',
    definition_app: {
      trellik_user_group_id: '5f0000000000000000000009',
      show_in_accout_details: false,
    },
  },
};
