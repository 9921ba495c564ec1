// node --watch scripts/standIn.ts 4010   the stand-in back end on this port, begun anew whenever its code changes
import { createBackend } from '../backend/app.ts';
import { readBrand } from './brand.ts';
import { serve } from './serve.ts';

await serve(createBackend({ brand: readBrand(process.env.BRAND) }).fetch, Number(process.argv[2]));
