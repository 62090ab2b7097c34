import { type Domain, requireUser } from '../domain';

/** In cents. Bonus money can be played with, and not withdrawn. */
export interface Wallet {
  cash: number;
  bonus: number;
}

declare module '../domain' {
  interface WorldRecords {
    /** By user id; whoever has none has no money. */
    wallets: Map<string, Wallet>;
  }
}

export const walletDomain: Domain = {
  directory: __dirname,
  records: { wallets: () => new Map() },
  seed(world) {
    const [first] = world.people.keys();
    world.wallets.set(first, { cash: 4250, bonus: 1000 });
  },
  resolvers: {
    Query: {
      my_currencies(_parent, { withdrawable_only: isCashOnly }, context) {
        const { cash = 0, bonus = 0 } =
          context.world.wallets.get(requireUser(context).user_id) ?? {};
        return { USD: (isCashOnly ? cash : cash + bonus) / 100 };
      },
    },
  },
};
