/**
 * Supplies the Spanish texts for choosing a game, setting up a league and inviting friends to it.
 * The export names and the nesting match the English module, as the names serve as keys. `begins`
 * ends in a preposition, so it reads complete only with a value after it, and `season` carries its
 * own parentheses.
 */
export const chooseGame = {
  nfl: {
    name: 'Fútbol americano',
  },
  nba: {
    name: 'Baloncesto',
  },
  cbb: {
    name: 'Bracket Rally',
  },
  overUnder: {
    description: 'Elige más o menos por jugador',
  },
  gameItem: {
    begins: 'Empieza en',
    play: 'Jugar',
    season: '(temporada)',
  },
};

/**
 * Says "after this, in your settings" in the familiar form that the other Spanish texts use as
 * well.
 */
export const createLeague = {
  lol: {
    nameReminder: 'Podrás cambiarlo después en tus ajustes.',
  },
};

/**
 * `cbb` texts say "quiniela" where the league texts say "liga"; both nouns are feminine, so
 * "lista" fits either header.
 */
export const notification = {
  leagueCreated: {
    header: 'Tu liga está lista',
    description: 'Invita a tus amigos y fija la hora del draft.',
    cbbHeader: 'Tu quiniela está lista',
    cbbDescription: 'Invita a tus amigos y llena tu bracket.',
  },
};

/**
 * `pickPlayers` addresses several people in the plural, while the lines around it speak to one
 * user as "tú".
 */
export const leagueScreen = {
  onboarding: {
    commish: 'Eres el comisionado',
    commishDuty: 'Así pones en marcha tu liga',
    fillLeague: 'Llena todos los lugares de tu liga',
    liveDraft: 'Haz un draft en vivo',
    pickPlayers: 'Formen su equipo, jugador a jugador',
    seasonBegins: 'Empieza la temporada',
    gameOn: '¡A jugar!',
  },
};

/**
 * The label is wrapped in an object, so its path ends in `title` and the export itself is not a
 * text.
 */
export const leagueInviteFriendsButton = {
  title: 'Invitar amigos',
};

/**
 * The descriptions are messages from one friend to another, hence the opening "Oye". The wording
 * for `cbb` speaks of a "quiniela" and the rest of `leagueInvite` of a "liga fantasy", so a change
 * of term has to be made in both the header and the description of each pair.
 */
export const inviteFriends = {
  list: {
    contacts: 'Contactos',
    friends: 'Amigos',
    recommended: 'Recomendados',
    search: 'Buscar por nombre de usuario',
    users: 'Usuarios',
    friendInvite: {
      header: 'Únete a mí en Tavolen',
      description: 'Oye, agrégame como amigo en Tavolen',
    },
    mockDraft: {
      header: 'Invitación a un draft de práctica en Tavolen',
      description: 'Oye, únete a mi draft de práctica en Tavolen',
    },
    leagueInvite: {
      cbb: {
        header: 'Invitación a mi quiniela en Tavolen',
        description: 'Oye, únete a mi quiniela en Tavolen',
      },
      nfl: {
        header: 'Invitación a mi liga fantasy de fútbol americano en Tavolen',
        description: 'Oye, únete a mi liga fantasy de fútbol americano en Tavolen',
      },
      nba: {
        header: 'Invitación a mi liga fantasy de baloncesto en Tavolen',
        description: 'Oye, únete a mi liga fantasy de baloncesto en Tavolen',
      },
      lcs: {
        header: 'Invitación a mi liga fantasy de LCS en Tavolen',
        description: 'Oye, únete a mi liga fantasy de LCS en Tavolen',
      },
      lec: {
        header: 'Invitación a mi liga fantasy de LEC en Tavolen',
        description: 'Oye, únete a mi liga fantasy de LEC en Tavolen',
      },
      lck: {
        header: 'Invitación a mi liga fantasy de LCK en Tavolen',
        description: 'Oye, únete a mi liga fantasy de LCK en Tavolen',
      },
      vcs: {
        header: 'Invitación a mi liga fantasy de VCS en Tavolen',
        description: 'Oye, únete a mi liga fantasy de VCS en Tavolen',
      },
      cblol: {
        header: 'Invitación a mi liga fantasy de CBLOL en Tavolen',
        description: 'Oye, únete a mi liga fantasy de CBLOL en Tavolen',
      },
    },
  },
};
