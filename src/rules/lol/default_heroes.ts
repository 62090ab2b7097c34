export interface DefaultHero {
  heroId: string;
  heroName: string;
}

/** A champion's id is its name in lower case, without spaces or marks. */
const heroes = (names: string): readonly DefaultHero[] =>
  names.split(/,\s*/).map((heroName) => ({
    heroId: heroName.toLowerCase().replace(/[^a-z]/g, ''),
    heroName,
  }));

const DEFAULT_HEROES = new Map(
  Object.entries({
    TOP: heroes('Ornn, Aatrox, Sett, Kennen, Mordekaiser, Akali, Renekton, Gnar, Jayce, Sylas'),
    JUN: heroes('Lee Sin, Gragas, Trundle, Olaf, Nidalee, Kindred, Graves'),
    MID: heroes(
      'Zoe, Syndra, Orianna, Diana, Azir, Corki, Jayce, LeBlanc, Ahri, Cassiopeia, Galio, Yasuo',
    ),
    ADC: heroes(
      "Aphelios, Miss Fortune, Ezreal, Caitlyn, Kalista, Kai'Sa, Xayah, Twitch, Varus, Senna, Syndra",
    ),
    SUP: heroes('Yuumi, Nautilus, Leona, Alistar, Blitzcrank, Pyke, Karma, Sona, Janna'),
  }),
);

/** Suggestions that fill up a short list of champions to pick or ban. */
export const getDefaultHeroesForPosition = (position: string) => DEFAULT_HEROES.get(position) ?? [];
