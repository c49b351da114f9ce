// The fairy. She flies hands and chest first, with hair and legs behind, wears leaves, and has no weapon but dew.
import { figure_task } from '../tools/figure_task.ts';
import { as_facts } from '../tools/model_facts.ts';
import { fairy } from './fairy/figure.ts';
import facts from './ppani/facts.json' with { type: 'json' };

export const figure = fairy('ppani', as_facts(facts), 51);

export const tasks = [figure_task(figure)];
