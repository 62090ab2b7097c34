/** What the avatars read of a user. */
export interface PicturedUser {
  user_id?: string;
  display_name?: string | null;
  avatar?: string | null;
  metadata?: { avatar?: string | null } | null;
}
