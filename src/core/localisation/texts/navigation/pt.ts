export const navigation = {
  back: 'Voltar',
  clearSearch: 'Limpar busca',
  fantasy: 'Fantasy',
  logOut: 'Sair',
  logOutQuestion: 'Quer sair da sua conta?',
  noInternet: 'SEM INTERNET',
  profile: 'Perfil',
  search: 'Buscar',
};
