import axios from 'axios';
import { newClient } from './newClient';

export { axios };

/** The client of everything but the retail API: the content service, Pro, the help desk and outside services. */
export const instance = newClient();
