export { ActionCards, type IActionCardsActions, type IActionCardsFlags } from './ActionCards';
export { appointmentFacts, appointmentStateOf, cardKey } from './cardFacts';
