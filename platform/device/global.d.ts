/** Only where the simulated device stands in for a phone. */
declare var device: import('./simulated-device').SimulatedDevice | undefined;
