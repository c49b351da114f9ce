// The start page's script.
import { client_loc_translate } from './translate.ts';

client_loc_translate('main');
