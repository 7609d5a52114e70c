import { defineService } from '../core/service';

export const loyaltyService = defineService({ name: 'loyalty' });
