import { defineService } from '../core/service';

export const pharmacyService = defineService({ name: 'pharmacy' });
