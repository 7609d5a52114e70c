import { defineService } from '../core/service';

export const storesService = defineService({ name: 'stores' });
