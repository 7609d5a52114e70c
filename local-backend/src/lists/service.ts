import { defineService } from '../core/service';

export const listsService = defineService({ name: 'lists' });
