// What the toolkit has to set up before anything else of it runs.
import 'expo';
