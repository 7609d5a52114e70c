import { defineService } from '../core/service';

export const returnsService = defineService({ name: 'returns' });
