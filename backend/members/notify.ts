import type { Member } from '~/backend/members/Member';

/** Puts a message into the member's inbox. */
export function notify(member: Member, { title, text }: { title: string; text: string }) {
  const id = `neu-${member.key}-${Date.now()}`;
  member.messages.unshift({
    id,
    message: { message_id: id, title, text, sent_at: new Date().toISOString(), metadata: {} },
  });
}
