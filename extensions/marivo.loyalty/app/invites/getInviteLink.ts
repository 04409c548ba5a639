const PARAMETER = 'invite_code=';

/** The link that a friend opens; the backend issues codes that need no encoding. */
export const getInviteLink = (inviteUrl: string, inviteCode: string) =>
  `${inviteUrl}?${PARAMETER}${inviteCode}`;

export const getInviteCodeOfLink = (link?: string) => link?.split(PARAMETER)[1] ?? '';
