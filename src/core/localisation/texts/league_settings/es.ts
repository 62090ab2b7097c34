export const leagueSettings = {
  header: 'Ajustes de la liga',
};

export const playoffSettings = {
  header: 'Ajustes de playoffs',
};

export const mainSettings = {
  commish: {
    title: 'Herramientas para dirigir tu liga',
    cbbTitle: 'Herramientas para dirigir tu quiniela',
    linear: {
      delete: {
        title: 'Eliminar liga',
        description: 'Elimina esta liga para todos',
        enterName: 'Escribe el nombre de la liga para confirmar',
        confirm: 'Los equipos, los mensajes y el historial se perderán para siempre.',
      },
      deleteCbb: {
        title: 'Eliminar quiniela',
        description: 'Elimina esta quiniela para todos',
        enterName: 'Escribe el nombre de la quiniela para confirmar',
        confirm: 'Los brackets y los mensajes se perderán para siempre.',
      },
      reset: {
        title: 'Reiniciar liga',
        description: 'Vacía las plantillas y vuelve a antes del draft',
        alert: 'Se borrarán todas las plantillas y los resultados. No se puede deshacer.',
      },
    },
    options: {
      editWaiver: {
        title: 'Editar waivers',
        description: 'Cambia el orden de waivers',
        faabDescription: 'Cambia el orden y los presupuestos de waivers',
        navigateTitle: 'Orden de waivers',
        navigateFaabTitle: 'Orden y presupuestos',
      },
      roster: {
        title: 'Editar plantillas',
        description: 'Ficha o libera jugadores en cualquier equipo',
        tradingTitle: 'Plantillas y selecciones',
        tradingDescription: 'Mueve jugadores y selecciones de cualquier equipo',
      },
      schedule: {
        title: 'Editar calendario',
        description: 'Decide quién juega contra quién cada semana',
        alert: 'El calendario solo se puede editar durante la temporada regular.',
      },
      seeding: {
        title: 'Siembra de playoffs',
        description: 'Cambia la posición de los equipos',
      },
      updateCommish: {
        title: 'Comisionados',
        description: 'Elige quién dirige la liga',
      },
    },
  },
  general: {
    options: {
      myTeam: {
        title: 'Mi equipo',
        description: 'Nombre, imagen y apodos de jugadores',
      },
      coOwner: {
        title: 'Copropietarios',
        description: 'Dirige tu equipo con un amigo',
      },
      leave: {
        title: 'Salir de la liga',
        cbbTitle: 'Salir de la quiniela',
        confirm: '¿Seguro? Necesitarás una invitación para volver.',
      },
    },
    cbboptions: {
      notifications: {
        title: 'Notificaciones',
        description: 'Elige qué avisos recibes',
      },
    },
  },
};
