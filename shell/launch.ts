// Phones run the registered component by themselves.
import './app';
