import { day } from '~/backend/data/dates';

/** Points that a member gives away by a link. */
export interface PointTransfer {
  id: string;
  points: number;
  status: 'AVAILABLE' | 'REDEEMED' | 'EXPIRED';
  link: string;
  transfer_type: 'SEND_POINTS';
  created: string;
  expiration_timestamp?: string;
  invalidation_date?: string;
}

interface Draft extends Partial<PointTransfer> {
  id: string;
  points: number;
}

/** The link opens the modal in which the receiver takes the points. */
export function createTransfer(draft: Draft): PointTransfer {
  const target = {
    open_type: 'modal_screen',
    screen: 'marivo.loyalty.TransferPointsModal',
    props: { transferId: draft.id },
  };
  return {
    status: 'AVAILABLE',
    link: `{B}/l?data=${encodeURIComponent(JSON.stringify(target))}`,
    transfer_type: 'SEND_POINTS',
    created: new Date().toISOString(),
    expiration_timestamp: day(7, '23:59'),
    ...draft,
  };
}
