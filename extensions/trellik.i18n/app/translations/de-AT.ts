/*
 * Holds German titles for menu entries, keyed by the entry's id and nested in the same way as the
 * titles that readMenuTitles takes from the configuration. Importing it also registers dayjs's
 * German locale.
 */
import 'dayjs/locale/de';

/**
 * Titles may repeat, as 'Backschule' does, so only the id tells two entries apart.
 */
export default {
  trellik: {
    navigation: {
      shortcuts: {
        '5d7f5f652fe9c6bc35268b8e': 'News',
        '5e5f58ffaa3aedec6b3679cc': 'Umfragen',
        '5a17d25936a83a600222a24a': 'Tesmar Club',
        '5e29a3ffa581501c2bae0a93': 'Online Shop',
        '5db99c21d63e2be835ecf0c8': 'So kann ich Punkte sammeln',
        '5ddba063d93bc8a01d114cbc': 'Gewinnspiel',
        '5e29a442e2aaf2542b63492b': 'Instagram',
        '5a7d6bfdaf0bd40c43d1015b': 'Deine aktuellen Nachrichten',
        '5e5f5edb2a1f1fc16b4fe9ba': 'Lob & Tadel an uns',
        '5ddba780886bfdcf1d8112a7': 'Jobs',
        '5db6e3e5d63e2be835ecc05d': 'Filialfinder',
        '5e29a473220c831e2bb2c43c': 'Backschule',
        '5ddba6eb8333bf9f1d9d340e': 'Backschule-Anmeldung',
        '5ddba127886bfdcf1d8111d6': 'Backschule',
        '5d8c6544d63e2be835e9e948': 'Kontakt',
        '5d7f6d973260c7d235aaaf0b': 'Mehr',
      },
    },
  },
};
