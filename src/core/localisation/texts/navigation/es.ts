/**
 * Holds the Spanish navigation labels; `fantasy` and `minis` stay in English, while `feed` is
 * translated as "news".
 */
export const navigation = {
  back: 'Atrás',
  clearSearch: 'Borrar búsqueda',
  fantasy: 'Fantasy',
  feed: 'Noticias',
  logOut: 'Cerrar sesión',
  logOutQuestion: '¿Quieres cerrar sesión?',
  minis: 'Minis',
  noInternet: 'SIN INTERNET',
  picks: 'VUZER',
  profile: 'Perfil',
  scores: 'Resultados',
  search: 'Buscar',
};
