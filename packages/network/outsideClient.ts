import axios from 'axios';

export { axios };

/** The client of everything but the retail API: the content service, Pro, the help desk and outside services. */
export const instance = axios.create();
