/** By the name that links and actions use. `titles` are those of the experts who belong to it. */
export const EXPERT_CATEGORIES = [
  { name: 'skin-hair', label: 'Skin & hair', icon: 'drop', titles: ['Dermatologist'] },
  { name: 'family', label: 'Family', icon: 'person', titles: ['Family physician', 'General physician'] },
  { name: 'diet', label: 'Diet', icon: 'leaf', titles: ['Nutritionist', 'Ayurvedic physician'] },
  { name: 'ayurveda', label: 'Ayurveda', icon: 'prescription', titles: ['Ayurvedic physician'] },
];
