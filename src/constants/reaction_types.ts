/** The keys of a message's `reactions`, in the order in which they are offered. */
const ReactionTypes = {
  REACTION_TYPE_LIKE: 'like',
  REACTION_TYPE_HAPPY: 'happy',
  REACTION_TYPE_FACEPALM: 'facepalm',
  REACTION_TYPE_SHOCK: 'shock',
  REACTION_TYPE_SAD: 'sad',
  REACTION_TYPE_ANGRY: 'angry',
  REACTION_TYPE_SMART: 'smart',
  REACTION_TYPE_COOKIE: 'cookie',
  REACTION_TYPE_POOP: 'poop',
  REACTION_TYPE_FIRE: 'fire',
  REACTION_TYPE_EYES: 'eyes',
  REACTION_TYPE_HEART: 'heart',
  REACTION_TYPE_THINKING: 'thinking',
  REACTION_TYPE_CLOWN: 'clown',
  REACTION_TYPE_GOAT: 'goat',
} as const;

export type ReactionType = (typeof ReactionTypes)[keyof typeof ReactionTypes];
