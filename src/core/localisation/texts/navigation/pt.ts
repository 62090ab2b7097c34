/**
 * Holds the Portuguese navigation labels; `fantasy`, `feed` and `minis` keep the same words as in
 * English.
 */
export const navigation = {
  back: 'Voltar',
  clearSearch: 'Limpar busca',
  fantasy: 'Fantasy',
  feed: 'Feed',
  logOut: 'Sair',
  logOutQuestion: 'Quer sair da sua conta?',
  minis: 'Minis',
  noInternet: 'SEM INTERNET',
  picks: 'VUZER',
  profile: 'Perfil',
  scores: 'Placares',
  search: 'Buscar',
};
