export const leagueSettings = {
  header: 'Ajustes de la liga',
  readOnly: 'Solo un comisionado puede cambiarlos',
  leagueName: { title: 'Nombre de la liga' },
  validate: {
    leagueName: {
      none: 'Tu liga necesita un nombre',
      tooLong: 'El nombre tiene más de 50 caracteres',
    },
  },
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
    groups: { team: 'Tu equipo', rules: 'Reglas', league: 'Liga' },
    supplementalDraft: {
      standard: {
        title: 'Draft suplementario',
        description: 'Celebra otro draft esta temporada; los equipos conservan a sus jugadores',
      },
    },
    options: {
      settings: {
        title: 'Ajustes de la liga',
        description: 'Waivers, traspasos y fechas límite',
      },
      scoring: {
        title: 'Puntuación',
        description: 'Cuánto vale cada jugada',
      },
      slots: {
        title: 'Puestos de la plantilla',
        description: 'Titulares, banquillo y límites',
      },
      draft: {
        title: 'Draft',
        description: 'Hora, orden y rondas',
      },
      playoffs: {
        title: 'Playoffs',
        description: 'Semanas, equipos y siembra',
      },
      divisions: {
        title: 'Divisiones',
        description: 'Quién juega en cada una',
      },
      members: {
        title: 'Miembros',
        description: 'Quién dirige cada equipo',
      },
      history: {
        title: 'Historial',
        description: 'Campeones y temporadas pasadas',
      },
      corrections: {
        title: 'Correcciones de estadísticas',
        description: 'Puntos que cambiaron después',
      },
      gamePicks: {
        title: 'Cómo se eligen los partidos',
        description: 'Un breve recorrido por tu liga de baloncesto',
      },
      hide: {
        title: 'Ocultar liga',
        cbbTitle: 'Ocultar quiniela',
        confirm: 'Pasa a tus ligas archivadas. Sigues siendo miembro.',
      },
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
