export const navigation = {
  back: 'Atrás',
  clearSearch: 'Borrar búsqueda',
  fantasy: 'Fantasy',
  logOut: 'Cerrar sesión',
  logOutQuestion: '¿Quieres cerrar sesión?',
  noInternet: 'SIN INTERNET',
  profile: 'Perfil',
  search: 'Buscar',
};
