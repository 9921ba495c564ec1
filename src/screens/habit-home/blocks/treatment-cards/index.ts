export { TreatmentDays } from './TreatmentDays';
export { TreatmentEfficacy } from './TreatmentEfficacy';
export { TreatmentMilestones } from './TreatmentMilestones';
export { TreatmentProgress } from './TreatmentProgress';
