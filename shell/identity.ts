/*
 * Hands the client's configuration to the device layer as soon as it is imported.
 */
import { client } from '~/config/client';
import { setIdentity } from '~/platform/device/identity';

setIdentity(client);
