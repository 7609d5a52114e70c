import { defineService } from '../core/service';

export const digitalService = defineService({ name: 'digital' });
