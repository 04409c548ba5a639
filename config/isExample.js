const { client } = require('./client');

/** Most browser tests and all scenarios of the phones know the menu and the texts of this one. */
const isExample = client.applicationId === 'at.tesmar.app';

module.exports = { isExample };
