/** A recipe as lists show it. Its texts are keys. */
export interface Recipe {
  /** Number, "#" and appliance type: "100#OV". */
  idRef: string;
  title: string;
  description?: string;
  difficulty?: string;
  course?: string;
  image?: string;
  /** Minutes. */
  duration?: number;
  cookingTimex4?: number;
  cookingTimex8?: number;
  prCode?: string;
}
