import { defineService } from '../core/service';

export const assistantService = defineService({ name: 'assistant' });
